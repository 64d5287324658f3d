namespace Tessary.Client.Game.City.Seasons;

/// <summary>One season of one year, in local time; both dates belong to it.</summary>
public sealed record Season(string Name, DateTime StartDate, DateTime EndDate);
