using Tessary.Api.Records;
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.Events;

/// <summary>All that the player's chests have brought on the way to the prizes.</summary>
public sealed class TotalPaybackEventProperty(TotalPaybackEventPropertyVO vo) : ISeasonalEventProperty
{
    public int TotalPayback => vo.totalPayback;

    public override string ToString() => $"TotalPayback: {TotalPayback}";
}

/// <summary>What the last chest brought.</summary>
public sealed class LastCollectedPaybackCurrencyEventProperty(LastCollectedPaybackCurrencyVO vo) : ISeasonalEventProperty
{
    public int LastPayback => vo.lastPayback;
}

/// <summary>The prize that repeats once all others are won.</summary>
public sealed class CurrentIterableChestIdProperty(CurrentIterableChestIdVO vo) : ISeasonalEventProperty
{
    public string ChestId => vo.chestId;

    public override string ToString() => $"ChestId: {ChestId}";
}
