/*
 * Holds the negotiation as the server last described it and answers questions about it. Each
 * server update replaces the whole snapshot and then fires signals, on which the frames and other
 * listeners read the new state back through the data provider. Nothing is cached besides the
 * snapshot: the answers are worked out from the frames' histories on each call.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Negotiation;

public interface IDiplomacyDataProvider
{
    ISpireDiplomacyData? CurrentSpireDiplomacyData { get; }

    /// <summary>Whether the spirit with this index has received the right good.</summary>
    bool HasFrameBeenGuessedCorrectly(int frameIndex);

    /// <summary>Null until the server has described a negotiation.</summary>
    int? GetNumberOfUnfinishedSpirits();

    /// <summary>False if a spirit has answered that nobody wants this good.</summary>
    bool IsResourceNeeded(ResourceType resourceType);

    bool HasUsedJoker();
}

public interface IDiplomacyManipulator
{
    void SetCurrentSpireDiplomacyTurn(SpireDiplomacyVO vo);
}

public sealed class DiplomacyModel(DiplomacyWonSignal.Trigger won, DiplomacyDataChangedSignal.Trigger changed)
    : InvalidatableModel, IDiplomacyDataProvider, IDiplomacyManipulator
{
    public ISpireDiplomacyData? CurrentSpireDiplomacyData { get; private set; }

    private IEnumerable<IDiplomacyFrameHistoryEntry> Answers =>
        CurrentSpireDiplomacyData?.DiplomacyFrames.SelectMany(static frame => frame.History) ?? [];

    /// <summary>
    /// The newest answer alone decides. An unknown index, an empty history or no negotiation gives
    /// false.
    /// </summary>
    public bool HasFrameBeenGuessedCorrectly(int frameIndex) =>
        CurrentSpireDiplomacyData?.GetFrame(frameIndex)?.GetRecentHistoryEntry() is { Result: DiplomacyHistoryResult.Correct };

    /// <summary>
    /// Counts by position in the frame list: 5 spirits of which 2 are satisfied give 3.
    /// </summary>
    public int? GetNumberOfUnfinishedSpirits() => CurrentSpireDiplomacyData is { DiplomacyFrames.Count: var count }
        ? Enumerable.Range(0, count).Count(index => !HasFrameBeenGuessedCorrectly(index))
        : null;

    /// <summary>
    /// Only `NobodyWants` rules a good out; after `SomebodyElseWants` it is still needed. Without a
    /// negotiation there are no answers, so the result is true.
    /// </summary>
    public bool IsResourceNeeded(ResourceType resourceType) =>
        !Answers.Any(answer => answer.Result == DiplomacyHistoryResult.NobodyWants && answer.UsedResource == resourceType);

    public bool HasUsedJoker() => Answers.Any(static answer => answer.UsedResource == ResourceType.SPIRE_DIPLOMACY_JOKER);

    public void SetCurrentSpireDiplomacyTurn(SpireDiplomacyVO vo)
    {
        // The snapshot must be replaced before the signals fire, since their listeners read it. On
        // a win, the won signal comes before the changed signal.
        CurrentSpireDiplomacyData = new SpireDiplomacyData(vo);
        if (CurrentSpireDiplomacyData.State == DiplomacyState.Won)
            won.Fire();
        changed.Fire();
    }

    /// <summary>
    /// Fires no signal, so views are not redrawn by this call.
    /// </summary>
    public override void Invalidate() => CurrentSpireDiplomacyData = null;
}
