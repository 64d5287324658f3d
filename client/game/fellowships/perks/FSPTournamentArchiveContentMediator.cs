using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.Fellowships.Perks;

public sealed class FSPTournamentArchiveContentMediator : FSPArchiveContentMediatorBase
{
    [Inject] private readonly ITournamentDataProvider tournament = null!;
    [Inject] private readonly RequestTournamentPointsArchiveUpdateCommand requestArchive = null!;
    [Inject] private readonly UnlockTournamentChestWithArchivePointsCommand unlockChest = null!;

    protected override bool IsMaximumLevelReached => tournament.HasCompletedAllCheckpoints();

    protected override void SetupUI()
    {
        base.SetupUI();
        requestArchive.Execute();
    }

    protected override void Unlock() => unlockChest.Execute();

    [Inject]
    private void Initialize(TournamentPointsArchiveUpdatedSignal archiveUpdated) =>
        Subscribe(archiveUpdated, () => Show(tournament.GetPointsArchive()));
}
