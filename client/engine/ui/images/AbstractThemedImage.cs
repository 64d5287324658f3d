namespace Tessary.Client.Engine.Ui.Images;

public abstract class AbstractThemedImage : AbstractRefreshThemeSceneObject, IThemedSpritePathHandler
{
    [Wired] private readonly Image image = null!;

    public string DebugInfo { get; set; } = "";

    /// <summary>Whether a theme may lack this sprite.</summary>
    [Wired]
    protected bool IsOptional { get; private set; }

    public abstract Type GetThemeType();

    public abstract string GetPackedSubFolder();

    public abstract string GetSpriteName();

    /// <summary>Without a sprite the image's node is hidden.</summary>
    public void SetSprite(Sprite? sprite)
    {
        image.Node.SetActive(sprite is not null);
        image.Sprite = sprite;
    }
}
