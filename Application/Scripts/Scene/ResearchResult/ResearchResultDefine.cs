namespace Pelso.Scene.ResearchResult;

public static class ResearchResultDefine
{
    /// <summary>Named as the states of the screen's animators.</summary>
    public enum PlayKey { In, Out, On }

    /// <summary>The pages: the stone, none, the drops, the cards, affinity and rank.</summary>
    public enum DisplayType { Result01 = 1, Result02, Result03, Result04, Result05 }

    public enum Result01Tab { Status, Chasoskill, PartSkill }

    public enum ResultType { Home, ChaostoneSale, Other }
}
