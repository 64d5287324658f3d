using Tessary.Api.Records;

namespace Tessary.Client.Game.Events.Chests;

public enum ChestConditionType
{
    UNKNOWN,

    /// <summary>The chest is an order for merged pieces.</summary>
    MERGEABLE,

    /// <summary>The chest is locked without the season pass.</summary>
    SEASON_PASS,
}

/// <summary>What a chest demands beyond its price.</summary>
public record ChestCondition(string ChestId, ChestConditionType Type, int Value);

/// <param name="MergeableId">The piece that is asked for.</param>
public sealed record ChestMergeableCondition(string ChestId, int Value, string MergeableId)
    : ChestCondition(ChestId, ChestConditionType.MERGEABLE, Value);

public interface IChestConditionFactory
{
    ChestCondition CreateFromVO(ChestConditionVO vo);
}

public sealed class ChestConditionFactory : IChestConditionFactory
{
    /// <summary>An unknown kind is reported.</summary>
    public ChestCondition CreateFromVO(ChestConditionVO vo)
    {
        switch (vo.type)
        {
            case "mergeable" when vo is ChestMergeableConditionVO mergeable:
                return new ChestMergeableCondition(vo.chestId, vo.value, mergeable.mergeableId);
            case "season_pass":
                return new ChestCondition(vo.chestId, ChestConditionType.SEASON_PASS, vo.value);
            default:
                ErrorTracking.RecordException(
                    "UnknownChestConditionType", $"'{vo.type}' was provided but is unknown to the client");
                return new ChestCondition(vo.chestId, ChestConditionType.UNKNOWN, vo.value);
        }
    }
}
