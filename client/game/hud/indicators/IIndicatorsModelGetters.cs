namespace Tessary.Client.Game.Hud.Indicators;

/// <summary>The counts of what is new to the player, as the server last sent them. None of them is 0.</summary>
public interface IIndicatorsModelGetters
{
    int GetIndicatorValue(IndicatorId id);

    int GetGroupTotalValue(IndicatorId group);

    /// <summary><see cref="IndicatorId.EMPTY"/> for an id without a count or without a group.</summary>
    IndicatorId GetIndicatorGroup(IndicatorId id);

    /// <summary>In the server's order.</summary>
    List<IndicatorId> GetIndicatorsForGroup(IndicatorId group);
}
