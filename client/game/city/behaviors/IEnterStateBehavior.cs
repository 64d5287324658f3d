namespace Tessary.Client.Game.City.Behaviors;

/// <summary>Something that an entity shows for as long as its rule applies.</summary>
public interface IEnterStateBehavior : IEntityBehavior;
