using Tessary.Api.Records;
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.Events;

/// <summary>The payback that all the player's chests have given so far.</summary>
public sealed class TotalPaybackEventProperty(TotalPaybackEventPropertyVO vo) : ISeasonalEventProperty
{
    public int TotalPayback => vo.totalPayback;

    public override string ToString() => $"TotalPayback: {TotalPayback}";
}

/// <summary>The payback that the last chest gave.</summary>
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
