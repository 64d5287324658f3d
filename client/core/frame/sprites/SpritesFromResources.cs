namespace Tessary.Client.Core.Frame.Sprites;

public static class SpritesFromResources
{
    /// <summary>Shown in place of a missing icon.</summary>
    public static Sprite? UNKNOWN_SPRITE => Stage.Current.Assets.Load<Sprite>("ui/icons/ui_icon_res_unknown");
}
