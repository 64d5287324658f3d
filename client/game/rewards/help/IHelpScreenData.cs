namespace Tessary.Client.Game.Rewards.Help;

/// <summary>The help for one feature.</summary>
public interface IHelpScreenData;
