using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Behaviors;

public interface IEntityBehavior
{
    void Execute(CityEntityView view);

    /// <summary>Hides what the behaviour shows. The behaviour may be executed again afterwards.</summary>
    void Destroy();
}

/// <summary>Shows something on an entity, such as a bubble or an animation.</summary>
public interface IEnterStateBehavior : IEntityBehavior;

/// <summary>A reaction to a tap on an entity.</summary>
public interface ISelectBehavior : IEntityBehavior
{
    void IEntityBehavior.Destroy()
    {
    }
}
