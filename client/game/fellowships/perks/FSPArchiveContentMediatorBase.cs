using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Game.Fellowships.Perks;

/// <summary>Lets the player spend the fellowship's saved points to unlock the next reward of a tournament or the spire.</summary>
public abstract class FSPArchiveContentMediatorBase : AbstractContent
{
    [Wired] private readonly Text confirmText = null!, missingPermissionsText = null!, insufficientPointsText = null!;
    [Wired] private readonly Text everythingUnlockedText = null!, noArchiveUnlockedText = null!;
    [Wired] private readonly Text archiveInfoText = null!, unlockAmountText = null!;
    [Wired] private readonly Node totalPointsLabel = null!, archiveInfoContainer = null!, contentContainer = null!;
    [Wired] private readonly Node unlockButtonRoot = null!, okayButtonRoot = null!;
    [Wired] private readonly ButtonComponent unlockButton = null!, okayButton = null!;
    [Wired] private readonly BlockingSpinner blockingSpinner = null!;
    [Wired] private readonly TextTooltip permissionTooltip = null!;

    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;

    private SeasonalEventPointsArchive? archive;

    protected abstract bool IsMaximumLevelReached { get; }

    private int Points => archive?.Points ?? 0;

    private int Limit => archive?.Size ?? 0;

    private int PointsToUnlock => archive?.PointsToUnlock ?? 0;

    protected override void SetupUI()
    {
        blockingSpinner.ShowImmediate();
        contentContainer.SetActive(false);
    }

    protected void Show(SeasonalEventPointsArchive? current)
    {
        archive = current;
        if (archive is not null)
            UpdateView();
    }

    protected abstract void Unlock();

    private void UpdateView()
    {
        contentContainer.SetActive(true);
        blockingSpinner.Hide();
        var hasArchive = Points > 0 || Limit > 0;
        var mayUnlock = ownGuild.HasPermission(GuildPermission.SPEND_ARCHIVE_POINTS);
        archiveInfoContainer.SetActive(hasArchive);
        totalPointsLabel.SetActive(hasArchive);
        archiveInfoText.Text = $"{Points}/{Limit}";
        permissionTooltip.SetParam(this._("FELLOWSHIPPROGRESS|Mage rank or higher is required to upgrade."));
        permissionTooltip.Node.SetActive(!mayUnlock && !IsMaximumLevelReached);
        unlockButtonRoot.SetActive(hasArchive);
        okayButtonRoot.SetActive(!hasArchive);
        okayButton.OverwriteOnClickListener(Close);
        unlockAmountText.Node.SetActive(hasArchive && !IsMaximumLevelReached);
        unlockAmountText.Text = PointsToUnlock.ToString();

        var message = !hasArchive ? noArchiveUnlockedText
            : IsMaximumLevelReached ? everythingUnlockedText
            : Points < PointsToUnlock ? insufficientPointsText
            : mayUnlock ? confirmText
            : missingPermissionsText;
        foreach (var text in (Text[])[
            confirmText, missingPermissionsText, insufficientPointsText, everythingUnlockedText, noArchiveUnlockedText])
            text.Node.SetActive(text == message);
        unlockButton.SetButtonActive(message == confirmText);
        unlockButton.OverwriteOnClickListener(() =>
        {
            Close();
            Unlock();
        });
    }
}
