using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Resources.Tooltips;

namespace Tessary.Client.Game.Spire.Progress;

public sealed class SpireSidePanelProgressView : Component
{
    [Wired] private readonly Slider playerSlider = null!, fellowshipSlider = null!;
    [Wired] private readonly Text fellowshipAmount = null!;
    [Wired] private readonly ResourceInfoTooltip playerTooltip = null!, fellowshipTooltip = null!;
    [Wired] private readonly Sprite? orbsIcon;

    /// <param name="progress">The number of encounters that the player has won.</param>
    public void SetPlayerProgress(int progress) => playerSlider.Value = progress;

    public void SetPlayerOrbs(int orbs) => playerTooltip.SetParam([Describe(orbs)]);

    /// <param name="progress">The number of crystals. For example, 2.5 means halfway from the second to the third.</param>
    public void SetGuildProgress(float progress) => fellowshipSlider.Value = progress;

    public void SetTotalOrbs(int totalOrbs, int maxOrbs)
    {
        fellowshipAmount.Text = $"{totalOrbs}/{maxOrbs}";
        fellowshipTooltip.SetParam([Describe(totalOrbs)]);
    }

    public void SetOrbsTooltipsEnabled(bool isEnabled) => playerTooltip.Enabled = fellowshipTooltip.Enabled = isEnabled;

    private ResourceInfo Describe(int orbs) => new(orbsIcon, "", $"{orbs}", Color.Black);
}
