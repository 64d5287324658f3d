namespace Tessary.Client.Core.Frame.Sprites;

public static class SpritesFromResources
{
    /// <summary>A picture that can stand in for a missing icon.</summary>
    public static Sprite? UNKNOWN_SPRITE => Stage.Current.Assets.Load<Sprite>("ui/icons/ui_icon_res_unknown");
}
