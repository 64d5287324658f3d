using Tessary.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>A potion effect that a trophy goblet has triggered, with its strength and duration.</summary>
public interface IGobletEffect
{
    int Id { get; }

    /// <summary>The id of the <see cref="IPotionEffect"/>, which says what the effect does.</summary>
    string EffectId { get; }

    bool IsCritical { get; }

    /// <summary>The strength of the effect, as a fraction.</summary>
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

/// <summary>The result of the last goblet that the player drank: a potion effect, or a refund of spell fragments.</summary>
public interface ITrophyGobletUsageResult
{
    /// <summary>Null if the goblet triggered nothing.</summary>
    IGobletEffect? NewEffect { get; }

    /// <summary>An effect of the same kind that is already active. The player can keep only one of the two.</summary>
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

    /// <summary>Returns null if the server has sent no result.</summary>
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
