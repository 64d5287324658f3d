using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.Fellowships.Perks;

public sealed class FSPTournamentArchiveContentMediator : FSPArchiveContentMediatorBase
{
    [Inject] private readonly ITournamentDataProvider tournament = null!;
    [Inject] private readonly RequestTournamentPointsArchiveUpdateCommand requestArchive = null!;
    [Inject] private readonly UnlockTournamentChestWithArchivePointsCommand unlockChest = null!;

    private SeasonalEventPointsArchive? archive;

    protected override int AmountOfPointsInArchive => archive?.Points ?? 0;

    protected override int ArchivePointsLimit => archive?.Size ?? 0;

    protected override int AmountOfPointsNeededToUnlock => archive?.PointsToUnlock ?? 0;

    protected override bool IsMaximumLevelReached => tournament.HasCompletedAllCheckpoints();

    protected override void SetupUI()
    {
        base.SetupUI();
        requestArchive.Execute();
    }

    protected override void Unlock() => unlockChest.Execute();

    [Inject]
    private void Initialize(TournamentPointsArchiveUpdatedSignal archiveUpdated) => Subscribe(archiveUpdated, () =>
    {
        archive = tournament.GetPointsArchive();
        if (archive is not null)
            UpdateView();
    });
}
