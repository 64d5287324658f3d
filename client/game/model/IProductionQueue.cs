namespace Tessary.Client.Game.Model;

public interface IProductionQueue
{
    /// <summary>A request about this queue is under way.</summary>
    bool IsUpdating { get; set; }
}
