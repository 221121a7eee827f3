namespace Pelso.Scene.Adv;

// These only come and go; their templates are all that differs.

public sealed class AdvClear : AdvItemBase;

public sealed class AdvContinue : AdvItemBase;

public sealed class AdvTitleSp : AdvItemBase;

public sealed class AdvSpecialChoice : AdvItemBase;

public sealed class AdvFlashback : AdvItemBase;

public sealed class AdvCtrlAuto : AdvItemBase;
