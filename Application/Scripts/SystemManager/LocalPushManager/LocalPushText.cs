/*
 * Holds the reminder texts that LocalPushControllerBase turns into notifications. In both series
 * the day is added to the start date and also to the identifier base, so it sets the time and the
 * number at once. RpMax picks its line by the hero on the home screen.
 */
namespace Pelso.SystemManager;

/// <summary>What the reminders say, by the day on which they come.</summary>
public static class LocalPushText
{
    /// <summary>
    /// Days must differ within a series: day 2 becomes number 10002 on the desktop, and a second
    /// entry for that day would replace the first.
    /// </summary>
    public static readonly (int Day, string Body)[] NewAccount =
    [
        (2, Guide("調査に出るとランクが上がります。メインストーリーの続きも、どうぞ")),
        (3, Guide("メインストーリーを読むと、豪華な報酬を受け取れます。二度数えました")),
        (4, Guide("調査で手に入れたカオストーンは、バトルで力になります。挑戦してみましょう")),
        (5, Guide("拠点では、トリクスのみなさんと過ごせます。椅子は一つ、空けてあります")),
        (6, Guide("ミッションを達成すると、いろいろなアイテムが届きます。お試しください")),
        (7, Guide("アイテムが足りないときは、交換所へどうぞ。ご案内します")),
    ];

    /// <summary>
    /// Counted from the login date: a login on the 10th brings the first of these on the 13th at
    /// 19:01.
    /// </summary>
    public static readonly (int Day, string Body)[] ComeBack =
    [
        (3, "はじめてのミッションを達成すると、ダイヤやチケットを受け取れます。"),
        (4, "新しい呼び出し係のログインボーナスを開催中です。七日分のダイヤを用意しました。"),
        (5, Guide("メインストーリーでは、トリクスのみなさんが活躍しています。見どころに、しおりをはさみました")),
        (6, Guide("調査はもうお済みですか。トリクスと地区を歩くと、発見があるかもしれません")),
        (7, Guide("キャラエピソードには、トリクスの毎日と、意外な一面が入っています")),
    ];

    /// <summary>
    /// A new CChara value needs a line here before that hero can be set for the home screen, or
    /// requesting the RP reminder throws.
    /// </summary>
    public static string RpMax(CChara chara) => chara switch
    {
        CChara.Chara01 => "RP満タン！ 調査だろ？ オレはもう半分着いた！",
        CChara.Chara02 => "RP、全部戻ったよ！ 調査で勝負、先に着いたほうね！",
        CChara.Chara03 => "RPが満ちた音がしました。調査、ご一緒します",
        CChara.Chara04 => "RPは百パーセントです。調査に適しています。誤差なしで",
        CChara.Chara05 => "…RPが、満月になりました。調査の札も、ご用意がございます",
        CChara.Chara06 => "RPは全回復だね。いま調査に出れば、信号は三つとも青",
        CChara.Chara07 => "あの…RP、いっぱいかも。調査、行けます…ね？",
        CChara.Chara08 => "おう、RPは満タンだ。調査の前に、飯は食ったか",
        CChara.Chara09 => "…RP、戻ってる。調査なら、裏口で待つ",
        CChara.Chara10 => "RPフル充電じゃん！ 調査いこ、前髪も百点だし！",
        CChara.Chara11 => "RP満タンっす！ 調査っすか？ おやつ、二人分あるっす！",
        CChara.Chara12 => "ふんふん、RPが満ちて和音になったね。調査に合う曲だ",
        CChara.Chara13 => "あら、RPは満席よ。調査の幕、いつでも上げられるわ",
        CChara.Chara14 => "ピカーン！ RP満タン！ 助手、調査だよ、調査！",
        CChara.Chara15 => "RPさん、満タンだよ。調査なら、工具を持っていく",
        CChara.Chara16 => "RPは全部戻ったよ。調査に出るなら、灯りは僕が持とう",
        CChara.Chara17 => "ふぁ…RP、いっぱい…。ネムも、半分は起きた…",
        _ => throw new NotImplementedException($"character {chara} has no line for full RP"),
    };

    /// <summary>
    /// Adds the speaker's name and the quotation marks, so the lines passed in carry neither.
    /// </summary>
    static string Guide(string line) => $"ペルカ「{line}」";
}
