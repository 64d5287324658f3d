using Tessary.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>What a trophy goblet triggered.</summary>
public interface IGobletEffect
{
    int Id { get; }

    /// <summary>The potion effect's id.</summary>
    string EffectId { get; }

    bool IsCritical { get; }

    /// <summary>Its strength, as a fraction.</summary>
    double Value { get; }

    /// <summary>In seconds.</summary>
    int Duration { get; }
}

public sealed record GobletEffect(int Id, string EffectId, bool IsCritical, double Value, int Duration) : IGobletEffect
{
    public GobletEffect(GobletEffectVO vo) : this(vo.id, vo.potionEffectId, vo.critical, vo.booster, vo.duration)
    {
    }
}

/// <summary>What came of the last goblet, until the player has confirmed it.</summary>
public interface ITrophyGobletUsageResult
{
    /// <summary>Null if the goblet triggered nothing.</summary>
    IGobletEffect? NewEffect { get; }

    /// <summary>The same effect at work already; the player keeps one of them.</summary>
    IGobletEffect? PreviousEffect { get; }

    bool IsSuccess => NewEffect is not null;

    bool IsCritical => NewEffect?.IsCritical ?? false;

    bool IsConflict => PreviousEffect is not null;

    ISpellFragmentRefund FragmentRefund { get; }

    int GobletsLeft { get; }
}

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
