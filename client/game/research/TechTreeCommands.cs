using Tessary.Client.Core.Communication;

namespace Tessary.Client.Game.Research;

/// <summary>Requests the player's research tree from the server.</summary>
public sealed class LoadTechTreeStartupCommand : Command;

/// <summary>Spends the given number of knowledge points on the technology.</summary>
public sealed class TechTreeResearchTechnologyCommand : Command<ITechTreeTechnology, int, IRequestCallback?>;

/// <summary>Buys the technology's missing knowledge points with diamonds.</summary>
public sealed class TechTreeInstantResearchTechnologyCommand : Command<ITechTreeTechnology, IRequestCallback?>;

/// <summary>Buys the technology's missing knowledge points and resources with diamonds, and unlocks the technology.</summary>
public sealed class TechTreeInstantResearchAndPayTechnologyCommand : Command<ITechTreeTechnology, IRequestCallback?>;

public sealed class TechTreePayTechnologyCommand : Command<ITechTreeTechnology, IRequestCallback?>;

public sealed class TechTreeUnlockGateCommand : Command<ITechTreeTechnology>;
