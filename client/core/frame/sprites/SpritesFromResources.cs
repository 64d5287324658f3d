namespace Tessary.Client.Core.Frame.Sprites;

public static class SpritesFromResources
{
    /// <summary>Stands in for an icon that is missing.</summary>
    public static Sprite? UNKNOWN_SPRITE => Stage.Current.Assets.Load<Sprite>("ui/icons/ui_icon_res_unknown");
}
