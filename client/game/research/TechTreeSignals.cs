using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Research;

/// <summary>
/// The tech tree was rebuilt from the server's data. The tree is empty if the data contain no usable technologies.
/// </summary>
public sealed class TechTreeModelInitializedSignal : Signal<TechTreeModelInitializedSignal>;

public sealed class TechTreeTechnologyUpdatedSignal : Signal<TechTreeTechnologyUpdatedSignal, ITechTreeTechnology>;

/// <summary>The player has paid for a technology, which unlocks its rewards.</summary>
public sealed class TechTreeTechnologyUnlockedSignal : Signal<TechTreeTechnologyUnlockedSignal, ITechTreeTechnology>;

public sealed class TechTreeGateUnlockedSignal : Signal<TechTreeGateUnlockedSignal, TechTreeGate, ITechTreeSection>;

public sealed class TechTreeSectionsUpdatedSignal : Signal<TechTreeSectionsUpdatedSignal>;

public sealed class TechTreeTechnologyClickedSignal : Signal<TechTreeTechnologyClickedSignal, ITechTreeTechnology>;

public sealed class TechTreeScrolledToTechnologySignal : Signal<TechTreeScrolledToTechnologySignal, ITechTreeTechnology>;

public sealed class TechTreeScrollViewInitializedSignal : Signal<TechTreeScrollViewInitializedSignal>;

public sealed class TechTreeScrollToSectionSignal : Signal<TechTreeScrollToSectionSignal, int, bool>;

public sealed class TechTreeCurrentSectionUpdatedSignal : Signal<TechTreeCurrentSectionUpdatedSignal, ITechTreeSection>;

/// <summary>The player has paid for a technology that unlocks the given building.</summary>
public sealed class TechTreeUnlockBuildingSignal : Signal<TechTreeUnlockBuildingSignal, ICityEntityConfig>;
