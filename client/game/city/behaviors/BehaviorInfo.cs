/*
 * Stores a behaviour's type and constructor arguments, so the container can create it later.
 */
namespace Tessary.Client.Game.City.Behaviors;

public sealed class BehaviorInfo<T>(object[] parameters) : IBehaviorInfo where T : class, IEntityBehavior
{
    public IEntityBehavior CreateBehavior(Container container) => container.Create<T>(parameters);

    public override string ToString() => typeof(T).Name;
}
