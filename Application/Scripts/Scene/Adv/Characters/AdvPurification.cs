/*
 * Dissolves its owner by moving "_Position" of a material from 0 to 1 while an effect plays at the
 * same place. For each type, LoadPurificationEffect comes first, then SetPurificationMaterial and
 * StartPurificationIn, which look the type up and throw if it is missing. One ticker times the
 * whole course, and the owner's DissolveTimes decides when it vanishes and when the story goes on.
 */
using Pelso.Engine.Drawing;

namespace Pelso.Scene.Adv;

/// <summary>A character falls into flakes and is gone. Each type of it has its own effect and its own colour.</summary>
public sealed class AdvPurification(AdvItemBase owner)
{
    const int White = 1, Purple = 2;

    static readonly SKColor _purificationPurple = AdvSetting.PurificationPurpleHexadecimal.Color();

    readonly Dictionary<int, AdvEffect> _purificationEffect = [];
    readonly Dictionary<int, Material?> _materials = [];
    readonly AdvTicker _disposable = new(owner);
    int _currentPurificationType;

    /// <summary>
    /// The owner has to be an IAdvCharacter too, or this cast throws; as an AdvItemBase it supplies
    /// the name, the position and the ticker's host.
    /// </summary>
    IAdvCharacter Chara => (IAdvCharacter)owner;

    public void LoadPurificationEffect(int type, string path)
    {
        if (_purificationEffect.ContainsKey(type)) return;
        var view = AdvView.Instance;
        var effect = _purificationEffect[type] = AdvUtil.CreateObject<AdvEffect>(path, view.ParentFrontEffect);
        effect.Object.Name = $"{owner.Object.Name}Pure{type}";
        effect.Init();
        effect.SetActive(false);
        _materials[type] = view.AdvMaterialCtrl.GetCloneMaterial(AdvSetting.PurificationMaterialName);
    }

    public void SetPurificationMaterial(int type) => Chara.SetMaterial(_materials[type]);

    public void StartPurificationIn(int type, float fadeTime, Action? finishAct)
    {
        // The type is kept so that BackPurificationIn knows which effect to hide.
        var (material, effect) = (_materials[_currentPurificationType = type], _purificationEffect[type]);
        var (vanish, finish) = Chara.DissolveTimes(fadeTime);
        var (isEffectPlay, isGone) = (false, false);
        material?.SetFloat("_Position", 0);
        // Other types keep the colour that their material came with.
        if (type is White or Purple) material?.SetColor("_Color", type == Purple ? _purificationPurple : SKColors.White);
        effect.SetActive(false);
        effect.Transform.Position = owner.Transform.Position;
        // A model with a fadeTime of 1 starts its effect at .5, is fully dissolved at 1, vanishes
        // at 1.3 and lets the story go on at 3. The flags let effect and vanishing happen once,
        // though the ticks go on.
        _disposable.Start(time =>
        {
            // With a fadeTime of 0 the comparison fails at once, which gives 1 and avoids a
            // division by zero.
            material?.SetFloat("_Position", time < fadeTime ? time / fadeTime : 1);
            if (time >= fadeTime / 2 && !isEffectPlay)
            {
                isEffectPlay = true;
                effect.Start("InOut", false);
            }
            if (time >= vanish && !isGone)
            {
                isGone = true;
                Chara.Vanish();
                Chara.SetMaterial(null);
            }
            if (time < finish) return true;
            finishAct?.Invoke();
            return false;
        });
    }

    /// <summary>Takes effect and material away; whoever calls brings the character back.</summary>
    public void BackPurificationIn()
    {
        _disposable.Stop();
        _purificationEffect.GetValueOrDefault(_currentPurificationType)?.SetActive(false);
        Chara.SetMaterial(null);
    }

    /// <summary>The effects hang in a layer of their own, where they would outlive their character.</summary>
    public void Release()
    {
        _disposable.Stop();
        foreach (var effect in _purificationEffect.Values) effect.Object.Destroy();
        // Emptied so that a second Release finds nothing to destroy, and so that a type can be
        // loaded again.
        _purificationEffect.Clear();
    }
}
