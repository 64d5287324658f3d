namespace Tessary.Client.Game.Army.Battles;

public sealed class HealUnitPremiumButtonClickedSignal : Signal<HealUnitPremiumButtonClickedSignal, BattleResultSlotData>;

/// <summary>All lost units of a squad were healed. Carries the id of the squad.</summary>
public sealed class UnitHealedSignal : Signal<UnitHealedSignal, int>;

/// <summary>A squad could not be healed. Carries the id of the squad.</summary>
public sealed class UnitNotHealedSignal : Signal<UnitNotHealedSignal, int>;

/// <summary>The last wave of a battle in the spire was won.</summary>
public sealed class SpireBattleWonSignal : Signal<SpireBattleWonSignal>;

public sealed class BattleRetreatedSignal : Signal<BattleRetreatedSignal>;

/// <summary>Revived units were added to the stored result of the last battle.</summary>
public sealed class UnitsRevivedSignal : Signal<UnitsRevivedSignal>;

/// <summary>
/// Units were revived. Carries the squad's id, the number of its living units, and the price for reviving the rest.
/// </summary>
public sealed class UnitReviveDataReceivedSignal : Signal<UnitReviveDataReceivedSignal, int, int, int>;
