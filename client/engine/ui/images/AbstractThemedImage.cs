namespace Tessary.Client.Engine.Ui.Images;

public abstract class AbstractThemedImage : AbstractRefreshThemeSceneObject, IThemedSpritePathHandler
{
    [Wired] private readonly Image image = null!;

    public string DebugInfo { get; set; } = "";

    /// <summary>Whether the sprite may be missing in a theme.</summary>
    [Wired]
    protected bool IsOptional { get; private set; }

    public abstract Type GetThemeType();

    public abstract string GetPackedSubFolder();

    public abstract string GetSpriteName();

    /// <summary>Shows the sprite. If the sprite is null, hides the node of the image.</summary>
    public void SetSprite(Sprite? sprite)
    {
        image.Node.SetActive(sprite is not null);
        image.Sprite = sprite;
    }
}
