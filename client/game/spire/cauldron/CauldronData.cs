/*
 * Turns the server's cauldron record into a typed state and a countdown.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

public interface ICauldronData
{
    CauldronState State { get; }

    RemainingTime TimeUntilNextState { get; }
}

public sealed class CauldronData(CauldronVO? vo) : ICauldronData
{
    /// <summary>
    /// A null record or an unlisted text gives Unknown instead of an exception, so a new server
    /// state needs its own case here.
    /// </summary>
    public CauldronState State { get; } = vo?.state switch
    {
        "idle" => CauldronState.Idle,
        "brewing" => CauldronState.Brewing,
        "studying" => CauldronState.Studying,
        "usingGoblets" => CauldronState.UsingGoblets,
        _ => CauldronState.Unknown,
    };

    public RemainingTime TimeUntilNextState { get; } = RemainingTime.CreateRemainingTimeFor(vo?.remainingTime ?? 0);
}
