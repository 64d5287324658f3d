namespace Tessary.Client.Game.City.Behaviors;

public interface IEntityBehavior
{
    void Destroy();
}
