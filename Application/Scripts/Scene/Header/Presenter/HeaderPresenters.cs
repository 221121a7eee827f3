/*
 * Pairs each layout's HeaderType with the view class that roles looks up; the behaviour comes from
 * HeaderPresenterBase. The facilitator creates one of each in Init and later finds them by that
 * type, so two layouts must not share one. A further layout needs a class here, a view class of
 * its own and an entry in Init's array.
 */
namespace Pelso.Scene.Header;

// The nine layouts differ only in the parts that their templates have.
public sealed class HeaderPresenterTypeHome(Roles roles) : HeaderPresenterBase(roles, HeaderType.Home, roles.View<HeaderViewTypeHome>());
public sealed class HeaderPresenterTypeA(Roles roles) : HeaderPresenterBase(roles, HeaderType.TypeA, roles.View<HeaderViewTypeA>());
public sealed class HeaderPresenterTypeB(Roles roles) : HeaderPresenterBase(roles, HeaderType.TypeB, roles.View<HeaderViewTypeB>());
public sealed class HeaderPresenterTypeC(Roles roles) : HeaderPresenterBase(roles, HeaderType.TypeC, roles.View<HeaderViewTypeC>());
public sealed class HeaderPresenterTypeD(Roles roles) : HeaderPresenterBase(roles, HeaderType.TypeD, roles.View<HeaderViewTypeD>());
public sealed class HeaderPresenterTypeE(Roles roles) : HeaderPresenterBase(roles, HeaderType.TypeE, roles.View<HeaderViewTypeE>());
public sealed class HeaderPresenterTypeF(Roles roles) : HeaderPresenterBase(roles, HeaderType.TypeF, roles.View<HeaderViewTypeF>());
public sealed class HeaderPresenterTypeG(Roles roles) : HeaderPresenterBase(roles, HeaderType.TypeG, roles.View<HeaderViewTypeG>());
public sealed class HeaderPresenterTypeH(Roles roles) : HeaderPresenterBase(roles, HeaderType.TypeH, roles.View<HeaderViewTypeH>());
