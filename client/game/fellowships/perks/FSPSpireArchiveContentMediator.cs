using Tessary.Client.Game.Spire;
using Tessary.Client.Game.Spire.Progress;

namespace Tessary.Client.Game.Fellowships.Perks;

public sealed class FSPSpireArchiveContentMediator : FSPArchiveContentMediatorBase
{
    [Inject] private readonly ISpireDataProvider spire = null!;
    [Inject] private readonly ISpireMultiplayerDataProvider progress = null!;
    [Inject] private readonly SpireUpdateArchivePointsCommand requestArchive = null!;
    [Inject] private readonly UnlockCrystalWithArchivePointsCommand unlockCrystal = null!;

    protected override bool IsMaximumLevelReached => progress.FellowshipHasFinishedSpire();

    protected override void SetupUI()
    {
        base.SetupUI();
        requestArchive.Execute();
    }

    protected override void Unlock() => unlockCrystal.Execute();

    [Inject]
    private void Initialize(SpirePointsArchiveUpdatedSignal archiveUpdated) =>
        Subscribe(archiveUpdated, () => Show(spire.GetPointsArchive()));
}
