/*
 * Takes the local time from the current stage's clock, so both values follow that clock.
 */
namespace Tessary.Client.Game.City.Seasons;

public sealed class DateTimeProvider : IDateTimeProvider
{
    public DateTime Now => Stage.Current.Time.Clock.GetLocalNow().DateTime;

    public DateTime Today => Now.Date;
}
