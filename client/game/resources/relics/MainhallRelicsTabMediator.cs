/*
 * Takes all its behaviour from BaseCityEntityContent and adds only a distinct type.
 */
using Tessary.Client.Game.Buildings.Windows;

namespace Tessary.Client.Game.Resources.Relics;

public sealed class MainhallRelicsTabMediator : BaseCityEntityContent;
