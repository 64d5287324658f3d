using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>The entity, the product's option, the amount, and the callback for the server's answer.</summary>
public sealed class CityProductionStartProductionCommand : Command<ICityEntity, int, int, IRequestCallback?>
{
    public void Execute(ICityEntity entity, int option, IRequestCallback? callback = null) =>
        Execute(entity, option, 1, callback);
}

/// <summary>Starts the option in the entity and in the idle buildings like it.</summary>
public sealed class CityProductionStartUnifiedProductionCommand : Command<ICityEntity, int>;

/// <summary>Like an ordinary start, with diamonds paying for what is missing.</summary>
public sealed class CityProductionStartProductionPremiumCommand : Command<ICityEntity, int, int, IRequestCallback?>
{
    public void Execute(ICityEntity entity, int option, int amount) => Execute(entity, option, amount, null);
}

/// <summary>The entity, the slot of its queue, and the callback for the server's answer.</summary>
public sealed class CityProductionCancelProductionCommand : Command<ICityEntity, int, IRequestCallback?>
{
    public void Execute(ICityEntity entity, int slotId) => Execute(entity, slotId, null);
}

public sealed class CityProductionDiscardProductionCommand : Command<ICityEntity>;

/// <summary>
/// Records a building that the finger touched. Nothing is sent before <see cref="CityProductionFinishPickupCommand"/>.
/// </summary>
public sealed class CityProductionPickupCommand : Command<ICityEntity>;

public sealed class CityProductionFinishPickupCommand : Command;

public sealed class GetProductionQueueCommand : Command<string?>;
