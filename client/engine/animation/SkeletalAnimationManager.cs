/*
 * Starts one animation on all skeletal figures of a named set; an unknown name does nothing.
 */
namespace Tessary.Client.Engine.Animation;

public sealed class SkeletalAnimationManager : AbstractManager<SkeletalAnimation>
{
    public void Play(string setName, string animationName, bool isLooping)
    {
        foreach (var figure in EntriesOf(setName))
            figure.SetAnimation(animationName, isLooping);
    }
}
