namespace Tessary.Client.Game.Model.Resources;

/// <summary>An amount of one kind; it may be zero or negative.</summary>
public sealed record Resource(ResourceType Type, int Value);
