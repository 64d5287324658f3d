namespace Tessary.Client.Game.Research;

/// <summary>Shows how many provinces the player has completed, and how many the next expansion requires.</summary>
public sealed class ResearchExpansionInfoView : Component
{
    [Wired] private readonly Text completedProvincesText = null!, requiredProvincesText = null!;
    [Wired] private readonly Text amountCompletedProvincesText = null!, amountRequiredProvincesText = null!;

    public void UpdateProvinceInfo(int completed, int required)
    {
        completedProvincesText.Text = this._("Completed provinces:");
        requiredProvincesText.Text = this._("Required for next expansion:");
        amountCompletedProvincesText.Text = $"{completed}";
        amountRequiredProvincesText.Text = $"{required}";
    }
}
