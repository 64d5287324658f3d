using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Game.Fellowships.Perks;

/// <summary>Spends points that the fellowship has saved on what it wins next.</summary>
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

    protected abstract int AmountOfPointsInArchive { get; }

    protected abstract int ArchivePointsLimit { get; }

    protected abstract int AmountOfPointsNeededToUnlock { get; }

    protected abstract bool IsMaximumLevelReached { get; }

    protected override void SetupUI()
    {
        blockingSpinner.ShowImmediate();
        contentContainer.SetActive(false);
    }

    protected void UpdateView()
    {
        contentContainer.SetActive(true);
        blockingSpinner.Hide();
        var (hasArchive, mayUnlock) = (
            AmountOfPointsInArchive > 0 || ArchivePointsLimit > 0, ownGuild.HasPermission(GuildPermission.SPEND_ARCHIVE_POINTS));
        archiveInfoContainer.SetActive(hasArchive);
        totalPointsLabel.SetActive(hasArchive);
        archiveInfoText.Text = $"{AmountOfPointsInArchive}/{ArchivePointsLimit}";
        permissionTooltip.SetParam(this._("FELLOWSHIPPROGRESS|Mage rank or higher is required to upgrade."));
        permissionTooltip.Node.SetActive(!mayUnlock && !IsMaximumLevelReached);
        unlockButtonRoot.SetActive(hasArchive);
        okayButtonRoot.SetActive(!hasArchive);
        okayButton.OverwriteOnClickListener(Close);
        unlockAmountText.Node.SetActive(hasArchive && !IsMaximumLevelReached);
        unlockAmountText.Text = AmountOfPointsNeededToUnlock.ToString();

        var message = !hasArchive ? noArchiveUnlockedText
            : IsMaximumLevelReached ? everythingUnlockedText
            : AmountOfPointsInArchive < AmountOfPointsNeededToUnlock ? insufficientPointsText
            : mayUnlock ? confirmText
            : missingPermissionsText;
        foreach (var text in (Text[])[confirmText, missingPermissionsText, insufficientPointsText, everythingUnlockedText, noArchiveUnlockedText])
            text.Node.SetActive(text == message);
        unlockButton.SetButtonActive(message == confirmText);
        unlockButton.OverwriteOnClickListener(() =>
        {
            Close();
            Unlock();
        });
    }

    protected abstract void Unlock();
}
