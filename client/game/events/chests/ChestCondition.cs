using Tessary.Api.Records;

namespace Tessary.Client.Game.Events.Chests;

public enum ChestConditionType
{
    UNKNOWN,

    /// <summary>The player opens the chest by handing over certain pieces of the merge game.</summary>
    MERGEABLE,

    /// <summary>The chest is locked without the season pass.</summary>
    SEASON_PASS,
}

/// <summary>A condition for opening a chest, in addition to the price.</summary>
public record ChestCondition(string ChestId, ChestConditionType Type, int Value);

/// <param name="MergeableId">The id of the piece on the merge board that the player has to hand over.</param>
public sealed record ChestMergeableCondition(string ChestId, int Value, string MergeableId)
    : ChestCondition(ChestId, ChestConditionType.MERGEABLE, Value);

public interface IChestConditionFactory
{
    ChestCondition CreateFromVO(ChestConditionVO vo);
}

public sealed class ChestConditionFactory : IChestConditionFactory
{
    /// <summary>Converts the server's data. An unknown type is reported as an error.</summary>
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
