/*
 * Keeps the progress of chests that several players fill together, and what each player has paid.
 * A payment first raises the stored progress through UpdatePayInProgress; the next server value
 * for that chest, set by SetPayInProgresses, replaces this estimate. Signals fire after the data
 * is stored, so listeners can read the new values at once.
 */
namespace Tessary.Client.Game.Events.Chests;

public interface IChestsPayInModel
{
    IReadOnlyList<ChestPayInPlayerContribution> ChestPayInPlayerContributions { get; }

    ChestPayInProgress? GetProgress(string chestId);
}

public interface IChestsPayInModelSetter
{
    /// <summary>Replaces all earlier contributions.</summary>
    void SetPlayerContributions(IReadOnlyList<ChestPayInPlayerContribution> contributions);

    /// <summary>Updates the progress of the given chests. All other chests keep their progress.</summary>
    void SetPayInProgresses(IEnumerable<ChestPayInProgress> progresses);

    /// <summary>Adds a payment before the server has confirmed it.</summary>
    void UpdatePayInProgress(string id, int additionalValue);

    void ResetPayinContributors();
}

public sealed class ChestsPayInModel(
    ChestPayInProgressUpdatedSignal.Trigger progressUpdated, ChestContributorsUpdatedSignal.Trigger contributorsUpdated)
    : InvalidatableModel, IChestsPayInModel, IChestsPayInModelSetter
{
    private readonly Dictionary<string, ChestPayInProgress> payInProgresses = [];

    public IReadOnlyList<ChestPayInPlayerContribution> ChestPayInPlayerContributions { get; private set; } = [];

    public ChestPayInProgress? GetProgress(string chestId) => payInProgresses.GetValueOrDefault(chestId);

    public void SetPlayerContributions(IReadOnlyList<ChestPayInPlayerContribution> contributions)
    {
        // Stores the given list itself, so the caller must not change it afterwards.
        ChestPayInPlayerContributions = contributions;
        contributorsUpdated.Fire();
    }

    public void SetPayInProgresses(IEnumerable<ChestPayInProgress> progresses)
    {
        // A later entry with the same id wins. The signal fires once for the whole batch, even an
        // empty one.
        foreach (var progress in progresses)
            payInProgresses[progress.Id] = progress;
        progressUpdated.Fire();
    }

    public void UpdatePayInProgress(string id, int additionalValue)
    {
        // For an unknown chest, nothing changes and no signal fires. The sum is capped: 90 of 100
        // plus 25 gives 100. The copy leaves records that were already handed out unchanged.
        if (GetProgress(id) is { } old)
            SetPayInProgresses([old with { CurrentValue = Math.Min(old.CurrentValue + additionalValue, old.MaxValue) }]);
    }

    /// <summary>
    /// Fires no signal, unlike SetPlayerContributions.
    /// </summary>
    public void ResetPayinContributors() => ChestPayInPlayerContributions = [];

    public override void Invalidate()
    {
        payInProgresses.Clear();
        ResetPayinContributors();
    }
}
