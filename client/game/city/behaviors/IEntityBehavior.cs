using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Behaviors;

public interface IEntityBehavior
{
    void Execute(CityEntityView view);

    /// <summary>Takes back whatever it shows. It may be executed again afterwards.</summary>
    void Destroy();
}
