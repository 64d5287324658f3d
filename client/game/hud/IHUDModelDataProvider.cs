namespace Tessary.Client.Game.Hud;

/// <summary>Like the model, but a missing side panel is reported.</summary>
public interface IHUDModelDataProvider : IHUDModel;
