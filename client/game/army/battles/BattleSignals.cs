namespace Tessary.Client.Game.Army.Battles;

public sealed class HealUnitPremiumButtonClickedSignal : Signal<HealUnitPremiumButtonClickedSignal, BattleResultSlotData>;

/// <summary>All units of the squad with that id live again.</summary>
public sealed class UnitHealedSignal : Signal<UnitHealedSignal, int>;

/// <summary>The server did not heal the squad with that id.</summary>
public sealed class UnitNotHealedSignal : Signal<UnitNotHealedSignal, int>;

/// <summary>The last wave of a battle in the spire was won.</summary>
public sealed class SpireBattleWonSignal : Signal<SpireBattleWonSignal>;

public sealed class BattleRetreatedSignal : Signal<BattleRetreatedSignal>;

/// <summary>The revived units were added to the stored result.</summary>
public sealed class UnitsRevivedSignal : Signal<UnitsRevivedSignal>;

/// <summary>The squad's id, how many of it live now, and the price of the rest.</summary>
public sealed class UnitReviveDataReceivedSignal : Signal<UnitReviveDataReceivedSignal, int, int, int>;
