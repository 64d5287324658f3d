namespace Tessary.Client.Game.City.Views.Effects;

/// <summary>
/// Makes the sprites of a view pulse. All highlighted views pulse in step. The component is enabled only while its sprites pulse.
/// </summary>
public sealed class EntityHighlight : Component
{
    private IReadOnlyList<SpriteRenderer> sprites = [];

    public void Highlight(IReadOnlyList<SpriteRenderer> renderers)
    {
        sprites = renderers;
        Enabled = true;
    }

    public void Stop()
    {
        SetAlpha(1);
        sprites = [];
        Enabled = false;
    }

    protected override void OnUpdate()
    {
        SetAlpha(1 - Math.Abs((float)(Time.Elapsed % 1) - 0.5f));
        Enabled = sprites.Count > 0;
    }

    private void SetAlpha(float alpha)
    {
        for (var i = 0; i < sprites.Count; i++)
            sprites[i].Color = sprites[i].Color.WithAlpha(alpha);
    }
}
