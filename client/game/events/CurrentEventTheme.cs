/*
 * Uses the new or active event's SubType as theme tag.
 */
using Tessary.Client.Engine.Ui.Images;

namespace Tessary.Client.Game.Events;

public sealed class CurrentEventTheme(ICurrencyEventDataProvider events) : ICurrentTheme
{
    public string? Tag => events.GetNewOrActiveEvent()?.SubType;
}
