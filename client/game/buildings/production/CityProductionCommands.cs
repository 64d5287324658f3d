using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Parameters: the building, the product's option id, the amount, and a callback for the server's answer.</summary>
public sealed class CityProductionStartProductionCommand : Command<ICityEntity, int, int, IRequestCallback?>
{
    public void Execute(ICityEntity entity, int option, IRequestCallback? callback = null) =>
        Execute(entity, option, 1, callback);
}

/// <summary>
/// Starts the same product in a building and in similar idle buildings. Parameters: the building, and the product's option id.
/// </summary>
public sealed class CityProductionStartUnifiedProductionCommand : Command<ICityEntity, int>;

/// <summary>Starts a production, and pays for missing resources with diamonds.</summary>
public sealed class CityProductionStartProductionPremiumCommand : Command<ICityEntity, int, int, IRequestCallback?>
{
    public void Execute(ICityEntity entity, int option, int amount) => Execute(entity, option, amount, null);
}

/// <summary>Parameters: the building, the place in its queue, and a callback for the server's answer.</summary>
public sealed class CityProductionCancelProductionCommand : Command<ICityEntity, int, IRequestCallback?>
{
    public void Execute(ICityEntity entity, int slotId) => Execute(entity, slotId, null);
}

public sealed class CityProductionDiscardProductionCommand : Command<ICityEntity>;

/// <summary>
/// Marks a building for collection. <see cref="CityProductionFinishPickupCommand"/> then collects all marked buildings.
/// </summary>
public sealed class CityProductionPickupCommand : Command<ICityEntity>;

public sealed class CityProductionFinishPickupCommand : Command;

public sealed class GetProductionQueueCommand : Command<string?>;
