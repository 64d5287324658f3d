using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Behaviors;

public interface IEntityBehavior
{
    void Execute(CityEntityView view);

    /// <summary>Takes back whatever it shows. It may be executed again afterwards.</summary>
    void Destroy();
}

/// <summary>Something that an entity shows for as long as its rule applies.</summary>
public interface IEnterStateBehavior : IEntityBehavior;

/// <summary>Something that a tap on an entity does.</summary>
public interface ISelectBehavior : IEntityBehavior
{
    void IEntityBehavior.Destroy()
    {
    }
}
