/*
 * Gives each of these effects the key by which the effect layer finds its view, and leaves the
 * playing to the base class. Only the start of a part adds something of its own, a text.
 */
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

// Effects that are a motion of their template and little else.

public sealed class ResearchEffectStartView() : ResearchEffectViewBase(PlayEffect.ResearchStart);
public sealed class ResearchEffectStartSkillGetEffectView() : ResearchEffectViewBase(PlayEffect.StartSkillGet);
public sealed class ResearchEffectAmuletChaostoneView() : ResearchEffectViewBase(PlayEffect.AmuletChaostone);
public sealed class ResearchEffectSupportEpUpView() : ResearchEffectViewBase(PlayEffect.SupportEpUp);

public sealed class ResearchEffectPartStartEffectView() : ResearchEffectViewBase(PlayEffect.PartStart)
{
    [Field] OskorText _txtPart = null!;

    /// <summary>
    /// The text is written before the base prepares the view, and PartTurnParam must be filled for
    /// this effect.
    /// </summary>
    protected override void PlayEffectPrepare(DataEffect effect)
    {
        _txtPart.Value = ResearchCommon.GetPartString(effect.PartTurnParam!.Part);
        base.PlayEffectPrepare(effect);
    }
}
