namespace Tessary.Client.Game.Events.Leagues;

public sealed record EventLeagueSprites(Sprite? Banner, Sprite? Decoration, Sprite? CircleFull) : IEventLeagueSprites;
