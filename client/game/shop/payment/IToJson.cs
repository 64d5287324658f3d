namespace Tessary.Client.Game.Shop.Payment;

/// <summary>A record that travels as text between the game and a store's plug-in.</summary>
public interface IToJson;
