/*
 * Holds the help data by player id, and the id of the player whose buildings are being looked at.
 * NHController writes through INHModelSetter and others read through INHModelDataProvider. Changes
 * to the id or the set of models fire the change signal, which tells subscribers to read again.
 */
namespace Tessary.Client.Game.Social.Help;

public interface INHModelDataProvider
{
    /// <summary>The id of the neighbour whom the player is about to help.</summary>
    int? ActiveOtherPlayerNHPlayerId { get; }

    IOtherPlayerNHModel? GetOtherPlayerNHModel(int playerId);
}

public interface INHModelSetter
{
    int? ActiveOtherPlayerNHPlayerId { set; }

    void RemoveOtherPlayerNHModel(int playerId);

    IOtherPlayerNHModel AddOtherPlayerNHModel(int playerId);
}

public sealed class NHModel(NHModelChangedSignal.Trigger changed, OtherPlayerNHModelChangedSignal.Trigger otherChanged)
    : InvalidatableModel, INHModelSetter, INHModelDataProvider
{
    private readonly Dictionary<int, IOtherPlayerNHModel> models = [];

    public int? ActiveOtherPlayerNHPlayerId
    {
        get;
        set
        {
            // Stored before firing, since subscribers read the property in response.
            field = value;
            changed.Fire();
        }
    }

    public IOtherPlayerNHModel? GetOtherPlayerNHModel(int playerId) => models.GetValueOrDefault(playerId);

    public void RemoveOtherPlayerNHModel(int playerId)
    {
        if (models.Remove(playerId))
            changed.Fire();
    }

    public IOtherPlayerNHModel AddOtherPlayerNHModel(int playerId)
    {
        // Replaces a model already kept for this id, so look it up first to keep its data.
        var added = models[playerId] = new OtherPlayerNHModel(otherChanged);
        changed.Fire();
        return added;
    }

    public override void Invalidate()
    {
        // Clear fires nothing itself; the setter below fires once, when both are already empty.
        models.Clear();
        ActiveOtherPlayerNHPlayerId = null;
    }
}
