/*
 * Gives the relics tab a type of its own; all behaviour is inherited from BaseCityEntityContent.
 */
namespace Tessary.Client.Game.City.Windows.Relics;

public sealed class MainhallRelicsTabMediator : BaseCityEntityContent;
