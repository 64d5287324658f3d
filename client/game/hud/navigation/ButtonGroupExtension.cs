namespace Tessary.Client.Game.Hud.Navigation;

public static class ButtonGroupExtension
{
    /// <summary>Whether both values have a group in common.</summary>
    public static bool ContainsFlag(this ButtonGroup flags, ButtonGroup flag) => (flags & flag) != 0;
}
