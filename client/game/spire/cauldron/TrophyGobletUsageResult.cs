using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

public sealed record TrophyGobletUsageResult(int GobletsLeft) : ITrophyGobletUsageResult
{
    public IGobletEffect? NewEffect { get; private init; }

    public IGobletEffect? PreviousEffect { get; private init; }

    public ISpellFragmentRefund FragmentRefund { get; private init; } = SpellFragmentRefund.None;

    /// <summary>Null for a record without a result: no goblet is left to confirm.</summary>
    public static TrophyGobletUsageResult? From(LastUsedGobletResultVO? vo) => vo switch
    {
        { success: { } success } => new(vo.gobletsLeft) { NewEffect = new GobletEffect(success.gobletEffect) },
        { failure: { } failure } => new(vo.gobletsLeft) { FragmentRefund = new SpellFragmentRefund(failure) },
        { conflict: { } conflict } => new(vo.gobletsLeft)
        {
            NewEffect = new GobletEffect(conflict.newEffect),
            PreviousEffect = new GobletEffect(conflict.existingEffect),
        },
        _ => null,
    };
}
