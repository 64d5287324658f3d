using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.City.Streets;

public sealed class ScheduleStreetCommand : Command<ICityEntity>;

public sealed class RevertLastScheduledStreetCommand : Command;

public sealed class RevertAllScheduledStreetsCommand : Command;
