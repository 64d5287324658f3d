namespace Tessary.Client.Game.City.Behaviors;

/// <summary>Something that a tap on an entity does.</summary>
public interface ISelectBehavior : IEntityBehavior
{
    void IEntityBehavior.Destroy()
    {
    }
}
