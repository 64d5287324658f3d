/*
 * Names the icon styles of a reward; `Standard` comes first, so it is the default value.
 */
namespace Tessary.Client.Game.Rewards.Infos;

public enum RewardViewIconType
{
    Standard,
    SmallResource,
}
