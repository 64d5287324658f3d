using Tessary.Client.Core.Communication;

namespace Tessary.Client.Game.Research;

/// <summary>Asks for the player's tree.</summary>
public sealed class LoadTechTreeStartupCommand : Command;

/// <summary>Spends so many knowledge points.</summary>
public sealed class TechTreeResearchTechnologyCommand : Command<ITechTreeTechnology, int, IRequestCallback?>;

/// <summary>Buys the knowledge points that are missing.</summary>
public sealed class TechTreeInstantResearchTechnologyCommand : Command<ITechTreeTechnology, IRequestCallback?>;

/// <summary>Buys the knowledge points and the resources that are missing, and pays.</summary>
public sealed class TechTreeInstantResearchAndPayTechnologyCommand : Command<ITechTreeTechnology, IRequestCallback?>;

public sealed class TechTreePayTechnologyCommand : Command<ITechTreeTechnology, IRequestCallback?>;

public sealed class TechTreeUnlockGateCommand : Command<ITechTreeTechnology>;
