namespace Tessary.Client.Game.Research;

public interface IFocusMarkerTooltipsModelSetter
{
    /// <summary>Of two with one id, the later counts.</summary>
    void SetTooltips(IEnumerable<IFocusMarkerTooltip> tooltips);
}
