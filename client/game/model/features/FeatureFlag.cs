namespace Tessary.Client.Game.Model.Features;

/// <summary>A switch of the server's, known by identity.</summary>
public sealed class FeatureFlag;
