namespace Tessary.Client.Game.Shop.Payment.Records;

/// <summary>A record that travels as text between the game and a store's plug-in.</summary>
public interface IToJson;
